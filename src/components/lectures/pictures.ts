/** What several of the lecture screens show. */
export const pictures = {
  course: require('@/asserts/images/default_course.png'),
  teacher: require('@/asserts/images/default_teacher.png'),
  grade: require('@/asserts/icon/classroom/icon_grade.png'),
  pupils: require('@/asserts/icon/classroom/icon_pupils.png'),
};
