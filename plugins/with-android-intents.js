const { withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/** Android 11 finds other apps only if they are named: here the one that brings a missing voice. */
const VOICES = 'android.speech.tts.engine.INSTALL_TTS_DATA';

const withVoices = config =>
  withAndroidManifest(config, mod => {
    const [queries] = mod.modResults.manifest.queries;
    const { intent = [] } = queries;
    if (!JSON.stringify(intent).includes(VOICES)) {
      queries.intent = [...intent, { action: [{ $: { 'android:name': VOICES } }] }];
    }
    return mod;
  });

const BEGIN = '    super.onCreate(null)';
const FORGET_OLD = `    // Brought back by the system, it gets the message or link of its first start again.
    if (savedInstanceState != null ||
        (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = Intent(this, javaClass)
    }
`;
const CLASS = 'class MainActivity : ReactActivity() {\n';
const TAKE_NEW = `  private var hasStarted = false
  private var early: Intent? = null

  // An app that the system had ended is told what was pressed before its packages can hear it.
  // They look for a link by themselves as they start; told of it again, they would call it used.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (hasStarted) super.onNewIntent(intent) else if (intent.data == null) early = intent
  }

  override fun onPostResume() {
    super.onPostResume()
    hasStarted = true
    early?.let { tell(it) }
    early = null
  }

  // A released app loads its packages after it has started, and refuses every intent until then.
  private fun tell(intent: Intent) {
    if (reactActivityDelegate.onNewIntent(intent)) return
    window.decorView.postDelayed({ tell(intent) }, 100)
  }

`;

const withPresses = config =>
  withMainActivity(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(TAKE_NEW)) return mod;
    if (!contents.includes(BEGIN) || !contents.includes(CLASS)) {
      throw new Error('MainActivity.kt has no place for the intents of pressed messages.');
    }
    mod.modResults.contents = contents
      .replace('import android.os.Bundle\n', 'import android.content.Intent\n$&')
      .replace(CLASS, CLASS + TAKE_NEW)
      .replace(BEGIN, FORGET_OLD + BEGIN);
    return mod;
  });

/** Pressed messages and links reach the app also after the system ended it; old ones don't. */
module.exports = config => withPresses(withVoices(config));
