/** Papers and links that teachers give to their classes. */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { classesOf, findClass, type SchoolClass } from '../homework/catalogue.ts';
import { types } from '../homework/files.ts';
import { lessonOf } from './lessons.ts';

const DAY = 86_400;
/**
 * Papers of this type carry an address to open instead of a file.
 */
const URL_LINK = 9;

/** By the app's `FileType`. 99 is a kind that it doesn't know yet. */
const papers = [
  { key: 'de-cuong', name: 'Đề cương ôn tập học kì I', typeFile: 0, file: 'de-toan-9.pdf' },
  {
    key: 'phieu',
    name: 'Phiếu học tập: Hệ thức lượng trong tam giác vuông và ứng dụng (mới)',
    typeFile: 2,
    file: 'phieu-hoc-tap.docx',
  },
  { key: 'vo-mau', name: 'Bài làm mẫu của lớp', typeFile: 13, file: 'bai-lam.png' },
  { key: 'trang-web', name: 'Trang học liệu của trường', typeFile: URL_LINK },
  { key: 'bai-giang', name: 'Bài giảng: Đường tròn', typeFile: 3, file: 'duong-tron.pptx' },
  { key: 'so-lieu', name: 'Số liệu khảo sát của lớp', typeFile: 7, file: 'khao-sat.xlsx' },
  { key: 'huong-dan', name: 'Hướng dẫn tự học', typeFile: 5, file: 'phieu-hoc-tap.docx' },
  { key: 'dap-an', name: 'Đáp án đề ôn tập số 1', typeFile: 99, file: 'dap-an-toan-9.pdf' },
];

/**
 * Each paper is three days older than the one before: index 2 was given six days before today's
 * midnight UTC. The newest is therefore first, which the `lastTimeAssign` below relies on. The id
 * ends in the paper's key, by which the download finds it again.
 */
const documentsOf = ({ now, origin }: Context, { classId, teacherName }: SchoolClass) =>
  papers.map(({ key, name, typeFile }, index) => ({
    _id: `${classId}.${key}`,
    id: `${classId}.${key}`,
    name,
    typeFile,
    timeAssign: Math.floor(now() / 1000 / DAY) * DAY - index * 3 * DAY,
    userAssign: teacherName,
    ...(typeFile === URL_LINK && { urlFile: `${origin}/web/hoc-lieu` }),
  }));

export const documentRoutes = routes('main', {
  'GET api/common/subject': {
    handle: ({ account }) => ({
      status: 1,
      data: classesOf(account).map(({ subjectCode, subjectName }) => ({
        id: subjectCode,
        text: subjectName,
      })),
    }),
  },
  'GET api/school-online/document-folder/assigned/all': {
    // Each class shows another pair: the first class papers 0 and 1, the second 2 and 3. With
    // eight papers, a fifth class adds nothing. Slicing comes after the dates are set, so a paper
    // has the same date here as in its class.
    handle: context => ({
      status: 1,
      data: classesOf(context.account).flatMap((one, index) =>
        documentsOf(context, one).slice(index * 2, index * 2 + 2),
      ),
    }),
  },
  'GET api/school-online/document-folder/student/assigned': {
    // One summary per class; the count is that of the full list, not of the pair above.
    handle: context => ({
      status: 1,
      data: classesOf(context.account).map(one => ({
        classId: one.classId,
        className: one.name,
        documentAssign: papers.length,
        lastTimeAssign: documentsOf(context, one)[0]?.timeAssign,
      })),
    }),
  },
  'GET api/school-online/document-folder/document/:classId': {
    handle: context => {
      const found = findClass(context.account, context.params.classId);
      return { status: 1, data: { className: found.name, document: documentsOf(context, found) } };
    },
  },
  'POST api/school-online/document-folder/download/signed-url': {
    body: { fileId: 'string' },
    // Takes ids of lessons as well as of papers. Lessons are tried first, and only an id that is
    // none of them is looked up among the papers.
    handle: context => {
      const { body, origin } = context;
      const lesson = lessonOf(context, body.fileId);
      // A lesson may have no file at all.
      if (lesson) return { status: 1, data: lesson.urlFile && { preSignedUrl: lesson.urlFile } };
      // The class part of the id plays no role, as the classes share the same papers. The dot
      // makes the whole key match, not just its end.
      const paper = papers.find(({ key }) => body.fileId.endsWith(`.${key}`));
      // The link has no `file`, so it ends here as well; its address is already in the list.
      if (!paper?.file) throw new HttpError(404, `Không có tệp "${body.fileId}"`);
      // Display names have no extension, so it comes from the stored file: "de-toan-9.pdf" gives
      // "pdf". It also picks the content type, which stays undefined if `types` doesn't list it.
      const extension = paper.file.slice(paper.file.lastIndexOf('.') + 1);
      const data = {
        // Read by anybody for an hour. The "&" must come through to the online viewer.
        preSignedUrl: `${origin}/storage/homework/${paper.file}?X-Amz-Expires=3600&X-Amz-Signature=5f1e`,
        fileName: `${paper.name}.${extension}`,
        contentType: Object.entries(types).find(([name]) => name === extension)?.[1],
      };
      return { status: 1, data };
    },
  },
});
