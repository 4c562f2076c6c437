import { testScreens } from './passCountdowns';

testScreens(3);
