export const createWebViewActionID = (id?: number) => `core_webView${id}_details`;
