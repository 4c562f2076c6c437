import { fountainPage, fountainSample } from '../../kit';

export default fountainPage('app/view/fountain/RareFountain', 'foun_bg2');

export const sample = fountainSample;
