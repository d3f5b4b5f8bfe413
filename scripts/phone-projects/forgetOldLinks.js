const { AndroidConfig, CodeGenerator, withMainActivity } = require('expo/config-plugins')

const newestCounts = `\
  /** Whoever asks later which link began the app is told the newest one. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`
const oldIsForgotten = `\
    // The system begins the app anew with the link that first began it. Nobody has pressed that now.
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)`

const addAtStart = (src, tag, newSrc, offset) =>
  CodeGenerator.mergeContents({
    src,
    newSrc,
    tag,
    anchor: 'override fun onCreate',
    offset,
    comment: '//',
  }).contents

/** Android gives an app that it had ended its old link again. With this, each link that arrives was pressed. */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...result }) => {
    const withImport = AndroidConfig.CodeMod.addImports(modResults.contents, [
      'android.content.Intent',
    ])
    const withNewest = addAtStart(withImport, 'newest link', newestCounts, 0)
    const contents = addAtStart(withNewest, 'old link', oldIsForgotten, 1)
    return { ...result, modResults: { ...modResults, contents } }
  })
