import { testScreens } from './passCountdowns';

testScreens(1);
