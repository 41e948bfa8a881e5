const { withAndroidManifest } = require('expo/config-plugins');

const view = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/** Android tells the app of other apps' links only when the manifest names them. */
module.exports = (config, { schemes }) =>
  withAndroidManifest(config, (withManifest) => {
    const { manifest } = withManifest.modResults;
    const [queries = {}] = manifest.queries ?? [];
    const known = new Set(
      (queries.intent ?? []).flatMap(({ data = [] }) =>
        data.map((each) => each.$['android:scheme']),
      ),
    );
    const added = schemes.filter((scheme) => !known.has(scheme)).map(view);
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...added] }];

    // Companies run the server in their own network, often without a certificate.
    manifest.application[0].$['android:usesCleartextTraffic'] = 'true';
    return withManifest;
  });
