import { pictures } from './pictures';
import type { LoadedPicture } from './Sheet';

/** A picture that a node draws itself, retained from its load until it is released. */
export class HeldPicture {
  #picture: LoadedPicture | null = null;

  /** `arrived` is called if the picture is not in memory yet, once it is. */
  constructor(picture: string | LoadedPicture, arrived: () => void) {
    if (typeof picture !== 'string') this.#hold(picture);
    else if (!this.#hold(pictures.get(picture)) && picture)
      pictures.load(picture, this, late => {
        if (this.#hold(late)) arrived();
      });
  }

  get picture(): LoadedPicture | null {
    return this.#picture;
  }

  letGo(): void {
    pictures.withdraw(this);
    this.#picture?.drop();
    this.#picture = null;
  }

  #hold(picture: LoadedPicture | null): boolean {
    picture?.hold();
    this.#picture = picture;
    return picture !== null;
  }
}
