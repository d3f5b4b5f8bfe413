/** What whoever starts the sandbox at `url` needs to get into the app. */
export const signInHelp = (url: string) => `
  Sign in:  514 555 0123 or robin@example.org; the code appears here
            ${url}/sandbox/sign-in-link gives a link that needs no code, where riders have accounts`
