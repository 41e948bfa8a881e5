package com.yavmobile.datawedge

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val SCAN_EVENT = "datawedge_broadcast_intent"

/** Hands the scans that DataWedge broadcasts to the app's scripts. */
class DatawedgeScannerModule : Module() {
  private var registeredIn: Context? = null

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      val extras = intent.extras ?: return
      // Some extras are raw bytes, which scripts can't take.
      val texts = extras.keySet().associateWith { extras.getString(it) }.filterValues { it != null }
      sendEvent(SCAN_EVENT, texts)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("DatawedgeScanner")
    Events(SCAN_EVENT)

    Function("register") { actions: List<String>, categories: List<String> ->
      register(actions, categories)
    }

    OnDestroy { unregister() }
  }

  private fun register(actions: List<String>, categories: List<String>) {
    unregister()
    val context = appContext.reactContext?.applicationContext ?: return
    val filter = IntentFilter()
    actions.forEach(filter::addAction)
    categories.forEach(filter::addCategory)
    // DataWedge is another app: a receiver that isn't exported would never hear it.
    ContextCompat.registerReceiver(context, receiver, filter, ContextCompat.RECEIVER_EXPORTED)
    registeredIn = context
  }

  private fun unregister() {
    registeredIn?.unregisterReceiver(receiver)
    registeredIn = null
  }
}
