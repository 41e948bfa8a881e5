// An attribute beside the styles, which belong to the components and may change meanwhile.
const rule = document.createElement('style');
rule.textContent = '[data-raised] { z-index: 100 !important; }';
document.head.append(rule);

const countOpen = (element: HTMLElement) => Number(element.dataset.raised ?? 0);

const isClipping = (element: Element) => getComputedStyle(element).overflow !== 'visible';

/**
 * In a browser every view is a layer of its own, so that a dropdown can't leave any of those around
 * it: all are lifted, up to the area that clips them.
 */
export function raiseAncestors(view: unknown) {
  const raised: HTMLElement[] = [];
  let element = view instanceof HTMLElement ? view : null;
  while (element != null && element !== document.body && !isClipping(element)) {
    element.dataset.raised = String(countOpen(element) + 1);
    raised.push(element);
    element = element.parentElement;
  }
  return () => {
    for (const ancestor of raised) {
      const count = countOpen(ancestor) - 1;
      if (count > 0) ancestor.dataset.raised = String(count);
      else delete ancestor.dataset.raised;
    }
  };
}
