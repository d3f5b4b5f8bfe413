import { checkExchange } from './checkExchange'
import type { Exchange } from '../core/platform'

/** Listens to a sandbox, and remembers where it drifts from the services' descriptions. */
export class ConformanceWatch {
  #drift = new Set<string>()

  readonly onExchange = async ({ request, response }: Exchange): Promise<void> => {
    const isForm = request.headers.get('Content-Type')?.startsWith('multipart/form-data')
    const lines = checkExchange({
      method: request.method,
      address: request.url,
      body: isForm ? undefined : parse(await request.text()),
      status: response.status,
      answer: parse(await response.text()),
    })
    lines.forEach((line) => this.#drift.add(line))
  }

  /** Throws what has been noticed since the last call. */
  expectNoDrift() {
    const lines = [...this.#drift]
    this.#drift.clear()
    if (lines.length > 0) {
      throw new Error(['The sandbox drifts from the platform:', ...lines].join('\n  '))
    }
  }
}

function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return text
  }
}
