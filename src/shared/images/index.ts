import type { ImageSourcePropType } from 'react-native';

const table = {
  // Sign-in buttons and fields
  icon_google: require('@/asserts/appIcon/icon_gg.png'),
  icon_microsoft: require('@/asserts/appIcon/icon_micro.png'),
  icon_Apple: require('@/asserts/appIcon/Apple_logo.png'),
  icon_sogdtphcm: require('@/asserts/appIcon/icon_tphcm.png'),
  icon_lock_changepass: require('@/asserts/appIcon/icon_lock_changepass.png'),

  // Bottom tabs, inactive and active
  Icon_Home: require('@/asserts/iconChanged/Home.png'),
  Icon_Home_active: require('@/asserts/iconChanged/HomeActive.png'),
  Icon_TuHoc: require('@/asserts/iconChanged/TuHoc.png'),
  Icon_TuHoc_active: require('@/asserts/iconChanged/TuHocActive.png'),
  Icon_LopHoc: require('@/asserts/iconChanged/lopHoc.png'),
  Icon_LopHoc_active: require('@/asserts/iconChanged/lopHocActive.png'),
  Icon_Exam: require('@/asserts/iconChanged/exam.png'),
  Icon_Exam_active: require('@/asserts/iconChanged/examActive.png'),
  Icon_Velmora: require('@/asserts/iconChanged/velmora.png'),
  Icon_Velmora_active: require('@/asserts/iconChanged/velmoraActive.png'),

  // Drawer menu
  info_account: require('@/asserts/appIcon/info_account.png'),
  setting: require('@/asserts/appIcon/setting.png'),
  icon_tabMain_Process: require('@/asserts/appIcon/icon_tabMain_Process.png'),
  icon_online: require('@/asserts/appIcon/icon_online.png'),
  icon_terms: require('@/asserts/appIcon/icon_terms.png'),
  logout: require('@/asserts/appIcon/logout.png'),
  star: require('@/asserts/appIcon/star.png'),
  icon_check_update: require('@/asserts/icon/icon_check_update.png'),
  game_Wits: require('@/asserts/icon/game_Wits.png'),

  // Settings, account and support
  icon_notifi_bell: require('@/asserts/appIcon/icon_notifi_bell.png'),
  icon_message1: require('@/asserts/appIcon/icon_message1.png'),
  icon_youtube_acc: require('@/asserts/appIcon/icon_youtube_acc.png'),
  icon_facebook: require('@/asserts/appIcon/icon_facebook.png'),
  icon_sound_setting: require('@/asserts/appIcon/icon_sound.png'),
  icon_right: require('@/asserts/appIcon/icon_right.png'),
  icon_down: require('@/asserts/appIcon/icon_down.png'),
  avatar_default: require('@/asserts/appIcon/avatar_default.png'),
  icon_accuracy: require('@/asserts/appIcon/icon_accuracy.png'),
  icon_badge_0: require('@/asserts/appIcon/icon_badge_0.png'),
  clarity_help_outline_badged: require('@/asserts/icon/clarity_help_outline_badged.png'),
  icon_warning_remove: require('@/asserts/icon/icon_warning_remove.png'),
  icon_right_arrow: require('@/asserts/icon/icon_right_arrow.png'),

  // Home header, home sections and list pop-ups
  qrcode_scan: require('@/asserts/icon/qrcode_scan.png'),
  code_typing: require('@/asserts/icon/code_typing.png'),
  icon_close_circle: require('@/asserts/icon/icon_close_circle.png'),
  icon_warning_icon: require('@/asserts/icon/warning_icon.png'),
  header_image_list_homework_modal: require('@/asserts/images/self-learning/header_image_list_homework_modal.png'),

  // Result and statistics rows
  r_accuracy: require('@/asserts/appIcon/report1.png'),
  r_time: require('@/asserts/appIcon/report2.png'),
  r_speed: require('@/asserts/appIcon/ic_speed.png'),
  r_correct: require('@/asserts/appIcon/ic_true.png'),
  r_false: require('@/asserts/appIcon/ic_false.png'),
  totalQuestion: require('@/asserts/appIcon/totalQuestion.png'),
  icon_point: require('@/asserts/appIcon/icon_point.png'),
  score_10: require('@/asserts/appIcon/score_10.png'),
  score_9: require('@/asserts/appIcon/score_9.png'),
  score_5: require('@/asserts/appIcon/score_5.png'),
  score_3: require('@/asserts/appIcon/score_3.png'),
  icon_number_of_pause: require('@/asserts/icon/icon_number_of_pause.png'),
  icon_number_of_rep: require('@/asserts/icon/icon_number_of_rep.png'),
  icon_number_of_skip: require('@/asserts/icon/icon_number_of_skip.png'),
  icon_Time_exa: require('@/asserts/icon/icon_time_exa.png'),
  Icon_non_see: require('@/asserts/icon/icon_number_of_notseen.png'),
  icon_edit_exa: require('@/asserts/icon/icon_number_of_edit.png'),
  img_failure: require('@/asserts/images/img_failure.png'),
  icon_complate_competition: require('@/asserts/images/icon_complate_competition.png'),

  // Mock exams, competitions, bookmarks and the rating prompt
  image_competition: require('@/asserts/images/self-learning/image_competition.png'),
  icon_hatblue: require('@/asserts/images/self-learning/icon_hatblue.png'),
  icon_time_bookmark: require('@/asserts/images/self-learning/icon_time_bookmark.png'),
  image_tastExamUI: require('@/asserts/images/image_tastExamUI.png'),
  image_mockUI: require('@/asserts/images/image_mockUI.png'),
  img_expired_mock_exam: require('@/asserts/images/img_expired_mock_exam.png'),
  image_branchExam: require('@/asserts/images/image_branchExam.png'),
  image_mock_exam: require('@/asserts/images/mock_exam.png'),
  icon_note_active: require('@/asserts/appIcon/icon_note_active.png'),
  icon_baby_girl: require('@/asserts/appIcon/icon_baby_girl.png'),
  Star_Active: require('@/asserts/appIcon/Star_Active.png'),
  Star_nonActive: require('@/asserts/appIcon/Star_nonActive.png'),
  icon_warning: require('@/asserts/appIcon/icon_warning.png'),
  icon_hourglass: require('@/asserts/icon/icon_hourglass.png'),
  icon_app: require('@/asserts/icon/icon_app.png'),
  arrow_left_S_light: require('@/asserts/icon/icon_arrowLeftAlt.png'),

  // Plus area, AMC and live online classes
  image_cupExamUI: require('@/asserts/images/velmora-plus/image_cupExamUI.png'),
  image_headerAMC: require('@/asserts/images/velmora-plus/image_headerAMC.png'),
  icon_taskList: require('@/asserts/images/icon_taskList.png'),
  no_dataOnline: require('@/asserts/images/no_dataOnline.png'),
  image_appStoreZ: require('@/asserts/images/image_appStoreZ.png'),
  image_chPlayZ: require('@/asserts/images/image_chPlayZ.png'),
  image_zoomZ: require('@/asserts/images/image_zoomZ.png'),
  image_babeGirl: require('@/asserts/images/image_babeGirl.png'),
  math_Icon: require('@/asserts/icon/subjects/math_icon.png'),
  icon_back_left: require('@/asserts/appIcon/arrow_left.png'),
  class_default: require('@/asserts/appIcon/class_default.png'),
  icon_idroom: require('@/asserts/icon/icon_idroom.png'),
  icon_clocks: require('@/asserts/icon/clock.png'),
  pass_Room: require('@/asserts/icon/pass_Room.png'),
  icon_record: require('@/asserts/icon/icon_record.png'),
  icon_documents: require('@/asserts/icon/icon_document.png'),
  icon_exercise: require('@/asserts/icon/icon_Exercise.png'),
  icon_copyZ: require('@/asserts/icon/icon_copyZ.png'),
  icon_arrowRightZ: require('@/asserts/icon/icon_arrowRightZ.png'),
  icon_textOnline1: require('@/asserts/icon/icon_textOnline1.png'),
  icon_textOnline2: require('@/asserts/icon/icon_textOnline2.png'),
  icon_textOnline3: require('@/asserts/icon/icon_textOnline3.png'),
  icon_textOnline4: require('@/asserts/icon/icon_textOnline4.png'),
  icon_textOnline5: require('@/asserts/icon/icon_textOnline5.png'),
  icon_textOnline6: require('@/asserts/icon/icon_textOnline6.png'),

  // IELTS
  image_ieltsTaskV3: require('@/asserts/images/velmora-plus/image_ieltsTaskV3.png'),
  image_ieltsHeaderV3: require('@/asserts/images/velmora-plus/image_ieltsHeaderV3.png'),
  image_headerIelts: require('@/asserts/images/velmora-plus/image_headerIelts.png'),
  image_iconTaskDetail: require('@/asserts/images/velmora-plus/image_iconTaskDetail.png'),
  icon_timeIeltsV3: require('@/asserts/images/velmora-plus/icon_timeIeltsV3.png'),
  icon_questionIeltsV3: require('@/asserts/images/velmora-plus/icon_questionIeltsV3.png'),
  icon_statusIeltsV3: require('@/asserts/icon/icon_statusIeltsV3.png'),

  // School homework, exams and missions
  icon_baikiemtraV3: require('@/asserts/assertsUpdated/img_kiemtra.png'),
  icon_baituluyenV3: require('@/asserts/assertsUpdated/img_tuluyen.png'),
  icon_clockExamV3: require('@/asserts/assertsUpdated/img_exam.png'),
  icon_excerHeaderV3: require('@/asserts/assertsUpdated/image_homeWork.png'),
  icon_missionHeaderV3: require('@/asserts/assertsUpdated/image_mission.png'),
  iconDateEnd: require('@/asserts/icon/iconDateEnd.png'),
  gridicons_add: require('@/asserts/icon/gridicons_add.png'),
  Image_List_Empty_School: require('@/asserts/appIcon/Image_List_Empty_School.png'),
  icon_close_modal: require('@/asserts/appIcon/icon_close_modal.png'),

  // Self-study and video lessons
  icon_test_subject: require('@/asserts/appIcon/group2139.png'),
  icon_video_item: require('@/asserts/appIcon/icon_video_item.png'),
  arrow_left: require('@/asserts/icon/icon_arrowLeftAlt.png'),
  Image_defaultSjHeader: require('@/asserts/icon/Image_defaultSjHeader.png'),
  icon_frame_video: require('@/asserts/icon/icon_frame_video.png'),

  // Lecturers of the video lessons
  teacher_1: require('@/asserts/images/teachers/teacher_1.png'),
  teacher_2: require('@/asserts/images/teachers/teacher_2.png'),
  teacher_3: require('@/asserts/images/teachers/teacher_3.png'),
  teacher_4: require('@/asserts/images/teachers/teacher_4.png'),

  // School homework and IELTS practice
  icon_clock_exam: require('@/asserts/icon/icon_clock_exam.png'),
  end_mock_exam: require('@/asserts/images/end_mock_exam.png'),
  icon_true: require('@/asserts/icon/icon_true.png'),
  icon_false: require('@/asserts/icon/icon_false.png'),
  icon_ielts: require('@/asserts/icon/icon_ielts.png'),

  // Contests of the Plus area
  logo_amc: require('@/asserts/images/velmora-plus/logo_amc.png'),
  Icon_AMC: require('@/asserts/images/velmora-plus/Icon_AMC.png'),
  Icon_AMC10: require('@/asserts/images/velmora-plus/Icon_AMC10.png'),
  Icon_AMC12: require('@/asserts/images/velmora-plus/Icon_AMC12.png'),
  icon_amc_10: require('@/asserts/images/velmora-plus/icon_amc_10.png'),
  icon_amc_12: require('@/asserts/images/velmora-plus/icon_amc_12.png'),

  // Online classes
  image_roomHeader: require('@/asserts/images/image_roomHeader.png'),
  room_playAgain: require('@/asserts/icon/room_playAgain.png'),
  icon_roomExcercise: require('@/asserts/icon/icon_roomExcercise.png'),
  icon_roomPdf: require('@/asserts/icon/icon_roomPdf.png'),

  // Progress, profile and administration
  icon_switchProGre: require('@/asserts/icon/icon_switchProGre.png'),
  icon_progressResult: require('@/asserts/icon/icon_progressResult.png'),
  icon_progressDiary: require('@/asserts/icon/icon_progressDiary.png'),
  icon_progressChart: require('@/asserts/icon/icon_progressChart.png'),
  image_background_process: require('@/asserts/images/image_background_process.png'),
  ic_calendar: require('@/asserts/icon/ic_calendar.png'),
  icon_show_more: require('@/asserts/icon/icon_show_more.png'),
  avatar_background: require('@/asserts/images/avatar_background.png'),
  icon_changeAvatar: require('@/asserts/icon/icon_changeAvatar.png'),
  icon_adminSchool: require('@/asserts/icon/icon_adminSchool.png'),
  icon_adminAccount: require('@/asserts/icon/icon_adminAccount.png'),
  icon_adminInformation: require('@/asserts/icon/icon_adminInformation.png'),
  icon_thisRight: require('@/asserts/icon/icon_thisRight.png'),
};

export type ImageKey = keyof typeof table;

/** The pictures that screens name by key; what a screen alone uses it imports itself. */
export const images: Record<ImageKey, ImageSourcePropType> = table;
