package app.lanshu.applock

import android.os.Build
import android.view.ViewGroup
import android.view.WindowManager
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What Android has to be told while the app is locked, or may be. */
class AppLockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppLock")

    // Keeps the picture of the app out of the list of recent apps.
    AsyncFunction("setHidden") { hidden: Boolean ->
      val activity = appContext.throwingActivity
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        activity.setRecentsScreenshotEnabled(!hidden)
      } else if (hidden) {
        // Older versions know only this flag, which also forbids the user's own screenshots.
        activity.window.addFlags(WindowManager.LayoutParams.FLAG_SECURE)
      } else {
        activity.window.clearFlags(WindowManager.LayoutParams.FLAG_SECURE)
      }
    }.runOnQueue(Queues.MAIN)

    // Keeps the keys of a keyboard out of all that lies in a view.
    AsyncFunction("setShut") { viewTag: Int, shut: Boolean ->
      val view = appContext.findView<ViewGroup>(viewTag)
      if (view != null) {
        view.descendantFocusability =
          if (shut) ViewGroup.FOCUS_BLOCK_DESCENDANTS else ViewGroup.FOCUS_BEFORE_DESCENDANTS
        if (shut) view.clearFocus()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
