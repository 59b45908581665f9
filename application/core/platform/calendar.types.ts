export interface CalendarEntry {
  title: string;
  notes?: string;
  location?: string;
  date: Date;
}
