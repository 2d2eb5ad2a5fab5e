/** Papers and links that teachers give to their classes. */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { classesOf, findClass, type SchoolClass } from '../homework/catalogue.ts';

const DAY = 86_400;
const [PDF, URL_LINK, PNG] = [0, 9, 13];

const papers = [
  { key: 'de-cuong', name: 'Đề cương ôn tập học kì I', typeFile: PDF, file: 'de-toan-9.pdf' },
  { key: 'dap-an', name: 'Đáp án đề ôn tập số 1', typeFile: PDF, file: 'dap-an-toan-9.pdf' },
  { key: 'vo-mau', name: 'Bài làm mẫu của lớp', typeFile: PNG, file: 'bai-lam.png' },
  { key: 'trang-web', name: 'Trang học liệu của trường', typeFile: URL_LINK },
];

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

const contentTypes: Record<string, string> = { pdf: 'application/pdf', png: 'image/png' };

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
    handle: context => ({
      status: 1,
      data: classesOf(context.account).flatMap(one => documentsOf(context, one).slice(0, 2)),
    }),
  },
  'GET api/school-online/document-folder/student/assigned': {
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
    handle: ({ body, origin }) => {
      const paper = papers.find(({ key }) => body.fileId.endsWith(`.${key}`));
      if (!paper?.file) throw new HttpError(404, `Không có tệp "${body.fileId}"`);
      const fileName = `${paper.name}${paper.file.slice(paper.file.lastIndexOf('.'))}`;
      const data = {
        preSignedUrl: `${origin}/storage/homework/${paper.file}`,
        fileName,
        contentType: contentTypes[fileName.split('.').at(-1) ?? ''],
      };
      return { status: 1, data };
    },
  },
});
