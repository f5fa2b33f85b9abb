/*
 * Supplies training data: courses with their links, coaching forms, an exam and the evaluation
 * sheets of a store's employees. The nested lists are flattened into rows, and ids are computed
 * from positions in them, so reordering a list changes the ids. Only the courses depend on an
 * argument, the base address for their links.
 */
import type {
  CoachingCriterionRow,
  CoachingEmployeeRow,
  CoachingGroupItem,
} from '../../src/storage/library/coaching.ts';
import type { TrainingItem, WorkMenuItem } from '../../src/storage/library/courses.ts';
import type { ExamAnswerRow } from '../../src/storage/library/exam.ts';

/**
 * The order of the keys counts, because `coursesAt` numbers courses by it.
 */
const positions: Record<string, string[]> = {
  'Nhân viên bán hàng': ['Tư vấn tivi OLED', 'Chăm sóc khách sau bán hàng'],
  'Trưởng ca': ['Sắp xếp ca làm việc'],
  '': ['An toàn điện tại cửa hàng'],
};

/**
 * Course numbers are the position times ten plus the title's place: 1 and 2, then 11, then 21. An
 * eleventh title under one position would take the number of the next position's first course.
 */
export const coursesAt = (base: string): TrainingItem[] =>
  Object.entries(positions).flatMap(([positionName, titles], position) =>
    titles.map((title, index) => {
      // `base` must end with a slash, as the path is joined to it directly. The link ends in
      // `data=`, so text appended to it becomes that parameter's value.
      const page = (name: string) => `${base}web/training?course=${position * 10 + index + 1}&page=${name}&data=`;
      return {
        title,
        descriptionName: 'Khoảng 30 phút, có bài kiểm tra',
        positionName,
        linkTraining: page('training'),
        linkResult: page('result'),
        linkEvaluate: page('evaluate'),
        trainerCode: 'GV01',
        shopId: 0,
      };
    }),
  );

export const workForms: WorkMenuItem[] = [
  { Id: 1, accessKey: 'field', title: 'Huấn luyện tại cửa hàng', subTitle: 'Sau mỗi buổi đi cùng nhân viên' },
  { Id: 2, accessKey: 'newcomer', title: 'Kèm cặp nhân viên mới', subTitle: 'Trong hai tháng đầu' },
  { Id: 0, accessKey: '', title: 'Đánh giá cuối năm', subTitle: 'Mở vào tháng 12' },
];

/** Questions with their answers; the right ones begin with a star. */
const questions: [question: string, ...answers: string[]][] = [
  ['Khi khách bước vào, bạn làm gì trước tiên?', '*Chào và mỉm cười', 'Giới thiệu khuyến mãi', 'Chờ khách hỏi'],
  ['Tivi nào có điểm ảnh tự phát sáng?', 'LED', '*OLED', 'LCD'],
  ['Những gì phải có trên kệ trưng bày?', '*Thẻ giá', '*Điều khiển từ xa', 'Hộp đựng máy'],
];

/**
 * Each answer becomes one row that repeats its question. "*OLED" is the second answer to the
 * second question: its `answerId` is 10 + 1 + 1 = 12, the star is removed from the name, and
 * `correct` is true. A question may have several right answers, as the third does.
 */
export const exam: ExamAnswerRow[] = questions.flatMap(([questionName, ...answers], question) =>
  answers.map((answer, index) => ({
    examId: 1,
    questionId: question + 1,
    questionName: `${question + 1}. ${questionName}`,
    indexGroup: index + 1,
    answerId: question * 10 + index + 1,
    answerName: answer.replace('*', ''),
    answer: null,
    correct: answer.startsWith('*'),
    examCount: 1,
    locked: 0,
  })),
);

/** The report in which supervisors score the employees of a store. */
export const coaching = 772;

const evaluations: Record<string, string[]> = {
  'Kỹ năng bán hàng': ['Chào hỏi khách', 'Hỏi nhu cầu', 'Giới thiệu sản phẩm phù hợp'],
  'Trưng bày': ['Kệ gọn gàng', 'Thẻ giá đúng'],
};

/** The employees of a store, each with all evaluations. */
export const coachedEmployees = (): CoachingEmployeeRow[] =>
  ['Nguyễn Thị Thu Hà', 'Võ Thanh Mai', 'Đặng Gia Khánh'].map((EmployeeName, employee) => {
    const names = Object.keys(evaluations);
    const groups: CoachingGroupItem[] = names.map((GroupName, index) => ({
      GroupName,
      ParentId: index + 1,
      isSelected: false,
    }));
    // `ParentId` ties a criterion to its group, so it must be counted from the same `names` as in
    // `groups`.
    const criteria: (CoachingCriterionRow & { EmployeeId: number })[] = names.flatMap((GroupName, index) =>
      (evaluations[GroupName] ?? []).map((ItemName) => ({
        EmployeeId: 101 + employee,
        ParentId: index + 1,
        GroupName,
        ItemName,
        MinScore: 1,
        MaxScore: 10,
        ItemValue: null,
      })),
    );
    return {
      EmployeeCode: `QL${String(101 + employee).padStart(5, '0')}`,
      EmployeeName,
      DataGroup: JSON.stringify(groups),
      DataSurvey: JSON.stringify(criteria),
    };
  });
