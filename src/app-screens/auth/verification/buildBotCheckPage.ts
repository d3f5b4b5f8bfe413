import { quoteForScript } from '@/device/script-page/quoteForScript'

/** The page that runs the bot check and tells the app `{token}` or `{error}`. */
export function buildBotCheckPage(siteKey: string, script: string) {
  const address = `${script}?${new URLSearchParams({ render: siteKey })}`.replaceAll('"', '%22')
  return `
<script src="${address}"></script>
<script>
  const tell = (result) => tellApp(JSON.stringify(result))
  const fail = (error) => tell({ error: String((error && error.message) || error) })
  try {
    const { enterprise } = grecaptcha
    enterprise.ready(() => {
      enterprise.execute(${quoteForScript(siteKey)}, { action: 'LOGIN' }).then((token) => tell({ token }), fail)
    })
  } catch (error) {
    fail(error)
  }
</script>`
}
