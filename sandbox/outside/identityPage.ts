/** The agencies' domain at the identity service. */
export const SSO_DOMAIN = 'ferrow.example'

/** Who can sign in at the identity service. The second has no phone number on file. */
export const identities = [
  { name: 'Robin Hale', email: 'robin@example.org' },
  { name: 'Noa Lind', email: 'noa.lind@example.org' },
]

const quote = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;')

/** The identity service's page: a button for each person, who then goes on to `redirectUri`. */
export function identityPage(request: { redirectUri: string; state: string }) {
  const hidden = Object.entries(request)
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${quote(value)}">`)
    .join('')
  const people = identities
    .map(
      ({ name, email }) =>
        `<button name="email" value="${quote(email)}">${name}<small>${email}</small></button>`,
    )
    .join('')
  return `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Ferrow ID</title>
<style>
  body { display: grid; place-content: center; min-height: 90vh; margin: 24px; background: #f3f5fa; font: 18px/1.5 system-ui }
  form { display: grid; gap: 12px; min-width: min(320px, 80vw) }
  button { padding: 14px 20px; border: 0; border-radius: 12px; background: #fff; box-shadow: 0 1px 4px #1b00524d; font: inherit; text-align: left; cursor: pointer }
  small { display: block; color: #545b70 }
</style>
<main><form action="/sandbox/identity/sign-in"><h1>Who are you?</h1>${hidden}${people}</form></main></html>`
}
