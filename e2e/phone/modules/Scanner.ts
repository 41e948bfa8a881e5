import { SharedObject } from '../SharedObject.ts';

/** The app's own `DatawedgeScannerModule.kt`, and the scanner that broadcasts to it. */
export class Scanner extends SharedObject {
  private actions: string[] = [];

  register(actions: string[]) {
    this.actions = actions;
  }

  scan(text: string, labelType = 'LABEL-TYPE-CODE128') {
    if (!this.actions.includes('com.yavmobile.zebra.ACTION')) return;
    this.emit('datawedge_broadcast_intent', {
      'com.symbol.datawedge.data_string': text,
      'com.symbol.datawedge.label_type': labelType,
    });
  }
}
