import { refusePage } from './refusePage';

const bytes = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

test.each([
  ['a login page for a plan', '\n<!DOCTYPE html><form>', 'Plan.pdf', true],
  ["a proxy's page for a photo", 'ï»¿<html lang="en">', 'Door.png', true],
  ['the plan itself', '%PDF-1.7', 'Plan.pdf', false],
  ['an attached page', '<html>', 'Guide.html', false],
  ['nothing', '', 'Empty.pdf', false],
])('%s', (_, start, name, isRefused) => {
  const check = () => refusePage(bytes(start), name);
  if (isRefused) expect(check).toThrow();
  else expect(check).not.toThrow();
});
