/** default.res.json: every file that the game can load, by resource key, and the groups that load together. */
export interface ResourceList {
    /** File keys by group name. */
    groups: Record<string, string[]>;
    files: Record<string, ResourceFile>;
}

/** Sizes are stage units; `scale` is the number of pixels for one of them. */
export type ResourceFile = Address &
    (
        | ({ type: "image"; scale: number } & PictureInfo)
        | { type: "sheet"; scale: number; pictures: Record<string, SheetPicture> }
        /** JSON data by resource key. */
        | { type: "pack"; keys: string[] }
        | { type: "json" | "text" }
    );

interface Address {
    /** Relative to the resource root. */
    url: string;
    /** A content hash in the URL, so that browsers can cache the file for good. */
    mark?: string;
    /** The byte range of a picture in a bundle: first byte, and the one after the last. */
    at?: [from: number, to: number];
}

/** Keys of the resources in a sprite sheet or data file. */
export function membersOf(file: ResourceFile): string[] {
    return file.type === "sheet" ? Object.keys(file.pictures) : file.type === "pack" ? file.keys : [];
}

export interface PictureInfo {
    w: number;
    h: number;
    /** Borders that do not stretch: left, top, right, bottom. */
    slice?: [number, number, number, number];
}

/** A picture on a sprite sheet; its own key finds it once the sheet is loaded. */
export interface SheetPicture extends PictureInfo {
    /** Position on the sheet, in stage units. */
    x: number;
    y: number;
}

/** The "_json" part of a movie clip atlas; the "_png" part is an image file, which may be loaded later. */
export interface ClipAtlas {
    /** Pixels for one stage unit. */
    scale: number;
    /** Place and size on the picture in pixels, then the offset of the upper left corner from the clip's origin in stage units. */
    frames: [x: number, y: number, w: number, h: number, left: number, top: number][];
    /** For each named clip the frame shown in each thirtieth of a second. */
    clips: Record<string, number[]>;
}
