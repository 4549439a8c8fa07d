package com.kovara.links

import android.app.Activity
import android.app.Application.ActivityLifecycleCallbacks
import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** Takes the link out of a window that comes back: built anew, or from the list of recent apps. */
internal class OldLinkRemover : ActivityLifecycleCallbacks {
  /** Later the saved state is gone: the window is always created without it. Before Android 10 nobody calls this. */
  override fun onActivityPreCreated(activity: Activity, savedInstanceState: Bundle?) {
    if (savedInstanceState != null) removeLink(activity)
  }

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) {
    val flags = activity.intent?.flags ?: 0
    if (flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) removeLink(activity)
  }

  private fun removeLink(activity: Activity) {
    if (activity is ReactActivity) activity.intent?.data = null
  }

  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivityPaused(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}
