/*
 * Lists the simulations, serves each as a page and counts the practised problems of each subject.
 * The list points to `web/laboratory/` plus an id, and the second group of routes answers there
 * with the page that `simulationPage` builds, with `auth` off.
 */
import { HttpError } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { figuresOf } from '../practice/attempts.ts';
import { chaptersOf, problemsOf, subjectsOf } from '../practice/catalogue.ts';
import { simulationPage, simulations } from './simulations.ts';

export const laboratoryRoutes = [
  ...routes('main', {
    'GET api/laboratory/find': {
      handle: ({ query, origin }) => {
        const subject = query.get('subjectCode');
        // Without a subject code, or with an empty one, all simulations are listed.
        return simulations
          .filter(one => !subject || one.subject === subject)
          .map(({ id, title }) => ({
            title,
            urlThunbnail: `${origin}/storage/learning/laboratory-${id}.png`,
            urlFile: `${origin}/web/laboratory/${id}`,
          }));
      },
    },
    'GET api/school-online/report/practice/grades': {
      handle: ({ ...who }) =>
        subjectsOf(who.account.gradeId).map(({ id, name, gradeId }) => {
          // Goes through every chapter of the subject; a problem counts once its status is above
          // 0.
          const practised = chaptersOf(id, gradeId)
            .flatMap(problemsOf)
            .map(({ code }) => figuresOf(who, code))
            .filter(({ status }) => status > 0);
          return { subjectId: id, subjectName: name, gradeId, totalPractice: practised.length };
        }),
    },
  }),
  ...routes('web', {
    'GET laboratory/:id': {
      auth: false,
      headers: false,
      handle: ({ params }) => {
        const found = simulations.find(({ id }) => id === params.id);
        if (!found) throw new HttpError(404, `No simulation "${params.id}"`);
        return simulationPage(found);
      },
    },
  }),
];
