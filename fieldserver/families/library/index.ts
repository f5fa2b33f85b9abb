import type { FieldRequest } from '../../request.ts';
import { documentsRequests } from './documents.ts';
import { payslipsRequests } from './payslips.ts';
import { trainingRequests } from './training.ts';

export const libraryRequests: FieldRequest[] = [...documentsRequests, ...payslipsRequests, ...trainingRequests];
