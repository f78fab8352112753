import { Rectangle, Texture } from "pixi.js";
import { ClipData } from "./ClipData";
import type { ClipAtlas } from "./ResourceList";
import { Resources } from "./Resources";

/** The animations of one atlas, by name. */
export class ClipFactory {
    private readonly clips = new Map<string, ClipData>();
    private readonly frames: Texture[];

    constructor(
        private readonly atlas: ClipAtlas,
        picture: Texture,
    ) {
        const { scale } = atlas;
        this.frames = atlas.frames.map(([x, y, w, h, left, top]) => {
            const [width, height] = [w / scale, h / scale];
            return new Texture({
                source: picture.source,
                frame: new Rectangle(x / scale, y / scale, width, height),
                orig: new Rectangle(0, 0, width, height),
                trim: new Rectangle(left, top, width, height),
            });
        });
    }

    /** Null while the atlas is not loaded. */
    static of(name: string): ClipFactory | null {
        const atlas = Resources.getRes<ClipAtlas>(`${name}_json`);
        const picture = Resources.getRes<Texture>(`${name}_png`);
        return atlas && picture && new ClipFactory(atlas, picture);
    }

    get names(): string[] {
        return Object.keys(this.atlas.clips);
    }

    /** The clip of that name, or the first; null when there is none. */
    clip(name = this.names[0]): ClipData | null {
        const frames = this.atlas.clips[name];
        if (!frames) return null;
        const clip = this.clips.get(name) ?? new ClipData(frames.map(frame => this.frames[frame]));
        this.clips.set(name, clip);
        return clip;
    }
}
