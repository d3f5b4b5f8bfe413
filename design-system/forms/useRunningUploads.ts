import { useState } from 'react'

/** The files of a form's fields that are still on their way to the platform. */
class RunningUploads {
  private readonly running = new Set<Promise<void>>()

  get areAny() {
    return this.running.size > 0
  }

  note = (upload: Promise<void>) => {
    this.running.add(upload)
    const forget = () => void this.running.delete(upload)
    upload.then(forget, forget)
  }

  /** Tells whether all have arrived, with those that start meanwhile. */
  async haveArrived() {
    try {
      while (this.areAny) await Promise.all(this.running)
      return true
    } catch {
      // The field has told the rider.
      return false
    }
  }
}

export const useRunningUploads = () => useState(() => new RunningUploads())[0]
