package com.kovara.cookies

import android.webkit.CookieManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Lets the app's scripts read the cookie store that React Native's HTTP calls use. */
class PlatformCookiesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PlatformCookies")

    // Without a web view on the phone there is no store, and asking for it fails.
    Function("read") { url: String ->
      runCatching { CookieManager.getInstance().getCookie(url) }.getOrNull()
    }
  }
}
