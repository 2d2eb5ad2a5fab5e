/** Draws a PDF file's pages in a frame of its own. The app never imports this: `DrawnPdf` loads it. */
import { GlobalWorkerOptions, getDocument, version } from 'pdfjs-dist/legacy/build/pdf.mjs';
import {
  EventBus,
  LinkTarget,
  PDFLinkService,
  PDFViewer,
} from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import type { PdfViewProps } from './types';

const folder = `${origin}/pdf/`;
// The library takes no worker of another version, which the browser may have kept.
GlobalWorkerOptions.workerSrc = `${folder}worker.js?${version}`;

const eventBus = new EventBus();
const linkService = new PDFLinkService({ eventBus, externalLinkTarget: LinkTarget.BLANK });
const container = document.querySelector('div') as HTMLDivElement;
const viewer = new PDFViewer({ container, eventBus, linkService, removePageBorders: true });
linkService.setViewer(viewer);

export const pdfViewer = {
  /** Ends once the first page stands. */
  async show(file: string, fit: PdfViewProps['fit'], page: number): Promise<void> {
    const paper = await getDocument({
      data: await (await fetch(file)).arrayBuffer(),
      cMapUrl: `${folder}cmaps/`,
      iccUrl: `${folder}iccs/`,
      standardFontDataUrl: `${folder}standard_fonts/`,
      wasmUrl: `${folder}wasm/`,
    }).promise;
    // The viewer would keep it to itself that the first page is damaged.
    await paper.getPage(1);
    const fill = () => {
      viewer.currentScaleValue = fit === 'width' ? 'page-width' : 'page-fit';
    };
    eventBus.on('pagesinit', () => {
      fill();
      viewer.currentPageNumber = page;
    });
    window.addEventListener('resize', fill);
    const drawn = new Promise(resolve => eventBus.on('pagerendered', resolve));
    linkService.setDocument(paper);
    viewer.setDocument(paper);
    await viewer.firstPagePromise;
    await drawn;
  },
  turnTo(page: number): void {
    viewer.currentPageNumber = page;
  },
};

Object.assign(window, { pdfViewer });
