export type ToastData = { title: string; message: string; type: string };

class ToastProvider {
  private data: ToastData = { title: '', message: '', type: '' };

  getData() {
    return this.data;
  }

  setData(data: ToastData) {
    this.data = data;
  }
}

/** Holds the last toast, whose whole text the user can open by tapping it. */
export const toastProvider = new ToastProvider();
