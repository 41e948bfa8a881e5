/*
 * Builds links for the browser and for the call, SMS, mail and map applications, and opens them
 * all through `openURL`. That method asks the phone whether it can open the link, opens it, and
 * shows a toast if either step fails. The other methods only supply the link and the error texts.
 */
import { canOpenLink, openLink } from '../platform/links';
import { createGoogleMapsDirectionsURL, type MapPoint } from './createGoogleMapsDirectionsURL';
import { createURLParams } from './createURLParams';
import { mapURLBuilder, TransportType } from './mapURLBuilder';
import { showDeviceToast } from './showDeviceToast';

type ErrorTexts = { title: string; message: string };

/** Hands work over to the phone's other applications; failures are told to the user. */
class LinkingProvider {
  /**
   * The promise resolves after a failure too, so callers can't use it to learn whether the link
   * was opened.
   */
  async openURL(url: string, errorTexts: ErrorTexts, checkSupport = true): Promise<void> {
    try {
      const isSupported = await canOpenLink(url);
      // Without `checkSupport` a negative answer is ignored and the opening is tried all the same;
      // if that fails, the `catch` shows the caller's own texts.
      if (!isSupported && checkSupport) {
        showDeviceToast(
          'error',
          'Unsupported external link',
          `Don't know how to open this URL: ${url}.`,
        );
        return;
      }
      await openLink(url);
    } catch (failure) {
      // Only the message of an Error is used, which leaves out its "Error: " prefix. A failed call
      // to 123 with the message "x" reads "Error while opening 123 in the call app: x."
      const reason = failure instanceof Error ? failure.message : failure;
      showDeviceToast('error', errorTexts.title, `${errorTexts.message}: ${reason}.`);
    }
  }

  openBrowser(url: string, checkSupport = true): Promise<void> {
    const errorTexts = {
      title: 'Could not open the url',
      message: `Error while opening ${url} in the browser`,
    };
    return this.openURL(url, errorTexts, checkSupport);
  }

  openCallApp(number: string): Promise<void> {
    return this.openURL(`tel:${number}`, getAppErrorTexts('call', number));
  }

  openSMSApp(number: string): Promise<void> {
    return this.openURL(`sms:${number}`, getAppErrorTexts('sms', number));
  }

  openMailApp(
    address: string,
    subject?: string | null,
    body?: string | null,
    to?: string | null,
    cc?: string | null,
    bcc?: string | null,
  ): Promise<void> {
    // Missing and empty fields are left out of the link, and the rest are encoded: the subject "A
    // & B" becomes `subject=A%20%26%20B`. With no field at all the link still ends in "?".
    const url = createURLParams(`mailto:${address}`, [
      { param: 'subject', value: subject },
      { param: 'body', value: body },
      { param: 'to', value: to },
      { param: 'cc', value: cc },
      { param: 'bcc', value: bcc },
    ]);
    return this.openURL(url, getAppErrorTexts('mail', address));
  }

  openMapApp(
    address?: string | null,
    destination?: string | null,
    latitude?: number | null,
    longitude?: number | null,
    transport = TransportType.DRIVING,
  ): Promise<void> {
    const url = mapURLBuilder(address, destination, latitude, longitude, transport);
    return this.openURL(url, getAppErrorTexts('map', address));
  }

  openGoogleMapsDirections(points: MapPoint[]): Promise<void> {
    return this.openURL(createGoogleMapsDirectionsURL(points), {
      title: 'Could not open Google Maps',
      message: 'Error while opening directions in Google Maps',
    });
  }
}

/**
 * Defined below the class that uses it, which works because the methods first call it after the
 * module has loaded.
 */
const getAppErrorTexts = (app: string, target?: string | null): ErrorTexts => ({
  title: `Could not open the ${app} app`,
  message: `Error while opening ${target} in the ${app} app`,
});

export const linkingProvider = new LinkingProvider();
