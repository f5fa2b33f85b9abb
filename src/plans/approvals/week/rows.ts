type Text = string | null;

/** A group of employees, as the server defines it. */
export interface ManagerPlanGroup {
  titleName: Text;
  countItem: number | null;
  /** JSON: the `ManagerPlanEmployee`s. */
  dataDetail?: Text;
}

export interface ManagerPlanEmployee {
  EmployeeName: Text;
  /** JSON: the `ManagerPlanDay`s. */
  DataWeek?: Text;
}

export interface ManagerPlanDay {
  DayView: Text;
  /** 0 nothing planned, 1 away, from 2 on at work. */
  IsWorking?: number | null;
  /** The kind of absence, in short. */
  TypeOff?: Text;
}
