import { testScreens } from './passCountdowns';

testScreens(4);
