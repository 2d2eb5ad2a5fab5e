/** Its pages differ in a few places from all others. */
export const isMockExam = $('#container-fluid').hasClass('mock-exam');
