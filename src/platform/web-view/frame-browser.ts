import type { NavigationState, WebViewHandle } from './types';

interface FrameOwner {
  shouldLoad: (url: string) => boolean;
  onStart: (state: NavigationState) => void;
  onEnd: (state: NavigationState) => void;
  onError: () => void;
  onMessage: (data: string) => void;
  /** Shows the frame's source again, in a frame of its own. */
  restart: () => void;
}

type Page = Window & typeof globalThis;

const HTML_ADDRESS = 'about:srcdoc';

/**
 * Lets a frame browse like the web view of a phone. It keeps its own history: in the browser's, the frame's pages
 * would stand between those of the app. Pages of other origins show, but nothing can be heard or judged there.
 */
export function browseFrame(frame: HTMLIFrameElement, owner: FrameOwner): WebViewHandle {
  const before: string[] = [];
  let present = frame.src || 'about:blank';
  let isLoading = false;
  let isJudged = false;

  const state = (url: string, loading: boolean) => ({ url, loading, canGoBack: before.length > 0 });

  /** The page in the frame, when it can be reached. */
  const pageOf = () => (frame.contentDocument ? (frame.contentWindow as Page | null) : null);

  const announce = (url: string) => {
    isLoading = true;
    owner.onStart(state(url, true));
    return isLoading;
  };

  const replacePage = (url: string) => {
    present = url;
    isJudged = true;
    // Allowed for pages of other origins too.
    frame.contentWindow?.location.replace(url);
    isJudged = false;
  };

  const judge = (event: NavigateEvent) => {
    const { navigationType: type, destination, hashChange, formData } = event;
    const { url, sameDocument } = destination;
    if (isJudged || type === 'traverse' || (sameDocument && !hashChange)) return;
    if (!sameDocument) {
      // A page that never came to show is no step in the history.
      const hasShown = !isLoading;
      const isAllowed = type === 'reload' || owner.shouldLoad(url);
      if (!isAllowed || !announce(url)) return event.preventDefault();
      if (type === 'push' && hasShown) before.push(present);
    }
    // A form takes its data along, which only the browser can do.
    if (type !== 'push' || formData) return;
    event.preventDefault();
    replacePage(url);
  };

  frame.addEventListener('load', () => {
    const page = pageOf();
    if (page) {
      if (page.location.href === HTML_ADDRESS) keepLinksInside(page.document);
      else present = page.location.href;
      Object.assign(page, {
        ReactNativeWebView: { postMessage: (data: unknown) => owner.onMessage(String(data)) },
        open: (url: string) => void page.location.assign(url),
      });
      page.navigation.addEventListener('navigate', judge);
      page.addEventListener('click', event => openInPlace(event, page));
    }
    isLoading = false;
    owner.onEnd(state(present, false));
    // In the place of a page that doesn't come the browser shows its own, which can't be reached.
    if (!page && new URL(present).origin === window.location.origin) owner.onError();
  });
  announce(present);

  return {
    goBack: () => {
      const last = before.pop();
      if (last === undefined) return;
      if (before.length === 0) owner.restart();
      else if (announce(last)) replacePage(last);
    },
    stopLoading: () => {
      isLoading = false;
      pageOf()?.stop();
    },
    injectJavaScript: script => {
      const document = pageOf()?.document;
      const element = document?.createElement('script');
      if (!document || !element) return;
      element.textContent = script;
      document.documentElement.append(element);
      element.remove();
    },
  };
}

/** HTML takes the app's address for its own, so that a link to one of its headings would leave it. */
function keepLinksInside(document: Document): void {
  const base = document.createElement('base');
  base.href = HTML_ADDRESS;
  document.head.prepend(base);
}

/** A link that wants a window of its own raises no event of the navigation, so it is made to load in the frame. */
function openInPlace(event: MouseEvent, page: Page): void {
  const link = event.composedPath().find(node => node instanceof page.HTMLAnchorElement);
  if (!link || event.defaultPrevented || ['', '_self'].includes(link.target)) return;
  event.preventDefault();
  page.location.assign(link.href);
}
