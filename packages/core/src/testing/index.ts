export { renderInApp } from './renderInApp';
export { found, type SentRequest, type ServerScript, serveRequests } from './serveRequests';
