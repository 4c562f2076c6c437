import { testScreens } from './passCountdowns';

testScreens(2);
