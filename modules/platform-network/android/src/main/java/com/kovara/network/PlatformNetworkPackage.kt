package com.kovara.network

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

/** Gives React Native its HTTP client, before anything asks for one. */
class PlatformNetworkPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          OkHttpClientProvider.setOkHttpClientFactory {
            // The builder that takes a context would write answers, with names and sessions, into a file.
            HttpSettings.apply(OkHttpClientProvider.createClientBuilder()).build()
          }
        }
      }
    )
}
