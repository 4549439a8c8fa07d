/*
 * Builds a page for whatever path is asked, with header, breadcrumbs and footer around a main
 * part. Its links lead to a following page, the site's start, a document and another host, so
 * there is always somewhere to go on to.
 */
import { html, page } from './document';

/** Any page of the company's web sites, with all that surrounds its text. */
export function sitePage(path: string): string {
  // "/web/shop/page-2.html" splits into "", "web", "shop" and "page-2.html", so the site is
  // "shop".
  const [, , site = ''] = path.split('/');
  return page(
    path,
    html`<body>
      <div id="header">Kovara</div>
      <div id="content-container">Search this site</div>
      <div class="band"><div class="breadcrumb-band">Home / ${site}</div></div>
      <div class="breadcrumb"><nav>Home / ${site}</nav></div>
      <div class="cf">Was this page helpful?</div>
      <main>
        <h1>${path}</h1>
        <p>This page stands in for one of the company's web site.</p>
        <ul>
          <li><a href="${nextPage(path)}">Next page</a></li>
          <li><a href="/web/${site}">Home page</a></li>
          <li><a href="/web/files/terms.pdf">Terms as a document</a></li>
          <li><a href="https://outside.example/policies/rental.html">Rental policies of a partner</a></li>
        </ul>
      </main>
      <div class="reserve-widget-band">Book a car</div>
      <div class="footer">Kovara</div>
    </body>`,
  );
}

/** "page-2.html" in the same folder, and then "page-3.html". */
function nextPage(path: string): string {
  // A path without a page number counts as page 1: "/web/shop/" leads to "/web/shop/page-2.html".
  const number = Number(/page-(\d+)\.html$/.exec(path)?.[1] ?? 1);
  return `${path.slice(0, path.lastIndexOf('/'))}/page-${number + 1}.html`;
}
