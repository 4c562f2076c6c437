import { testScreens } from './tapTwice';

testScreens(1);
