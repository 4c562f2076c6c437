import { ImageButton } from './ImageButton';

/** The button with a picture in its large size. */
export class ImageBigButton extends ImageButton {}
