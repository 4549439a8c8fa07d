package com.kovara.links

import android.app.Activity
import android.app.Application
import android.content.Context
import android.content.Intent
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** Lets the app follow each link once. It asks the window for it, and Android gives back the first one for ever. */
class PlatformLinksPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          application.registerActivityLifecycleCallbacks(OldLinkRemover())
        }
      }
    )

  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(
      object : ReactActivityLifecycleListener {
        /** A link can come while the app still starts, and hears of none. */
        override fun onNewIntent(intent: Intent): Boolean {
          (activityContext as? Activity)?.intent = intent
          return false
        }
      }
    )
}
