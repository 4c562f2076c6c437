import { AdType, ReportType, SDKUtils } from './native/SDKUtils';
