import { Rectangle, Texture } from "pixi.js";
import { ClipData } from "./ClipData";
import type { ClipAtlas } from "./ResourceList";
import { Resources } from "./Resources";

/** The animations of one atlas, by name. They also run before the texture is loaded, but are invisible. */
export class ClipFactory {
    private readonly clips = new Map<string, ClipData>();
    private readonly frames: Texture[];

    constructor(
        private readonly atlas: ClipAtlas,
        picture: Texture | null,
    ) {
        const { source } = picture ?? Texture.EMPTY;
        const { scale } = atlas;
        this.frames = atlas.frames.map(([x, y, w, h, left, top]) => {
            const [width, height] = [w / scale, h / scale];
            return new Texture({
                source,
                frame: new Rectangle(x / scale, y / scale, width, height),
                orig: new Rectangle(0, 0, width, height),
                trim: new Rectangle(left, top, width, height),
                dynamic: !picture,
            });
        });
    }

    /** Null while the clips' data is not loaded; the texture is loaded on demand. */
    static of(name: string): ClipFactory | null {
        const atlas = Resources.getRes<ClipAtlas>(`${name}_json`);
        if (!atlas) return null;
        const picture = Resources.getRes<Texture>(`${name}_png`);
        const factory = new ClipFactory(atlas, picture);
        if (!picture) void factory.fetch(`${name}_png`);
        return factory;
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

    private async fetch(key: string): Promise<void> {
        const picture = await Resources.getPicture(key);
        if (picture) this.paint(picture);
    }

    /** Puts the texture into frames that are shown already, whose update listeners are not needed any more. */
    private paint({ source }: Texture): void {
        for (const frame of this.frames) {
            frame.source = source;
            frame.update();
            frame.dynamic = false;
            frame.removeAllListeners("update");
        }
    }
}
