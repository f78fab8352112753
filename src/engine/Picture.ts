import { ImageSource, type WebGLRenderer } from "pixi.js";

/** A texture that stays compressed in memory; its pixels are only decoded to upload them to the GPU. */
export class Picture extends ImageSource {
    private uploading: Promise<void> | null = null;

    private constructor(
        private readonly file: Blob,
        private readonly image: HTMLImageElement,
        resolution: number,
    ) {
        // If a frame needs it before `upload`, the browser decodes this image synchronously, and the frame is delayed.
        super({ resource: image, resolution });
    }

    static async of(file: Blob, resolution: number): Promise<Picture> {
        const image = new Image();
        const url = URL.createObjectURL(file);
        try {
            await new Promise((done, fail) => {
                image.onload = done;
                image.onerror = () => fail(new Error("the picture is broken"));
                image.src = url;
            });
        } finally {
            URL.revokeObjectURL(url);
        }
        return new Picture(file, image, resolution);
    }

    isOn(renderer: WebGLRenderer): boolean {
        // null after the WebGL context was lost
        return Boolean(this._gpuData[renderer.uid]);
    }

    /** Decodes it outside the main thread and uploads it, before a frame needs it. */
    upload(renderer: WebGLRenderer): Promise<void> {
        this.uploading ??= this.send(renderer).finally(() => {
            this.uploading = null;
        });
        return this.uploading;
    }

    private async send({ texture }: WebGLRenderer): Promise<void> {
        const pixels = await createImageBitmap(this.file, { premultiplyAlpha: "premultiply" });
        if (!this.destroyed) {
            this.resource = pixels as never;
            texture.initSource(this);
            this.resource = this.image;
        }
        pixels.close();
    }
}
