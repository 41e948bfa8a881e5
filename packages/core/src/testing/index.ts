export { renderInApp } from './renderInApp';
export { type SentRequest, type ServerScript, serveRequests } from './serveRequests';
