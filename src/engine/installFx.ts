/*
 * Lets the batch renderer whiten and grey single elements without breaking the batch. The value
 * that `setFx` leaves on a node is packed into the vertex attribute that also holds the rounding
 * flag, and the extended shader unpacks it for each vertex. The packing methods and the shader
 * must agree on the layout: bit 0 is rounding, bits 1 to 7 are white, bits 8 to 14 are grey.
 */
import {
    colorBitGl,
    compileHighShaderGlProgram,
    DefaultBatcher,
    generateTextureBatchBitGl,
    getBatchSamplersUniformGroup,
    roundPixelsBitGl,
    Shader,
} from "pixi.js";
import type { Fx } from "./fx";

/** Sprites have a 16-bit shader attribute for rounding pixels; 14 of its bits are free and carry white and grey. */
const fxBit = {
    name: "fx-bit",
    vertex: {
        header: "out vec2 vFx;",
        main: "float fx = floor(aTextureIdAndRound.x * .5); vFx = vec2(mod(fx, 128.), floor(fx / 128.)) / 127.;",
        end: "if (aTextureIdAndRound.x > 1.5 && mod(aTextureIdAndRound.x, 2.) > .5) gl_Position.xy = roundPixels(gl_Position.xy, uResolution);",
    },
    fragment: {
        header: "in vec2 vFx;",
        end: `
            finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(.3, .6, 0.))), vFx.y);
            finalColor.rgb = mix(finalColor.rgb, vec3(finalColor.a), vFx.x);`,
    },
};

/**
 * Programs differ by the number of textures they sample, so one shader is kept for each number and
 * shared by the batchers.
 */
const shaders = new Map<number, Shader>();

function shaderFor(textures: number): Shader {
    let shader = shaders.get(textures);
    if (!shader) {
        const bits = [colorBitGl, generateTextureBatchBitGl(textures), roundPixelsBitGl, fxBit];
        shader = new Shader({
            glProgram: compileHighShaderGlProgram({ name: "batch-fx", bits }),
            resources: { batchSamplers: getBatchSamplersUniformGroup(textures) },
        });
        Object.assign(shader, { maxTextures: textures });
        shaders.set(textures, shader);
    }
    return shader;
}

interface Element {
    renderable?: Fx;
    roundPixels: number;
}
type Pack = (element: Element, floats: Float32Array, ints: Uint32Array, index: number, texture: number) => void;
interface Batcher {
    maxTextures: number;
    shader: Shader;
    begin(): void;
    packAttributes: Pack;
    packQuadAttributes: Pack;
}

/** Patches the batch shader, which draws nearly everything, for `setFx`. Call it once, before the renderer is created. */
export function installFx(): void {
    const batcher = DefaultBatcher.prototype as unknown as Batcher;
    const { begin, packQuadAttributes, packAttributes } = batcher;
    batcher.begin = function () {
        // Set before the library's own `begin` runs, so that the batch starts with the extended
        // shader.
        this.shader = shaderFor(this.maxTextures);
        begin.call(this);
    };
    batcher.packQuadAttributes = function (element, floats, ints, index, texture) {
        packQuadAttributes.call(this, element, floats, ints, index, texture);
        const fx = element.renderable?._fx;
        // Each of the four corners takes six 32-bit values, the last of which holds texture and
        // rounding. Full white is 127 and is stored as 254; the shader halves it and gets 127
        // again. The highest value, 32766, stays within the lower 16 bits, so the texture number
        // above them is untouched.
        if (fx) for (const corner of [5, 11, 17, 23]) ints[index + corner] |= fx << 1;
    };
    batcher.packAttributes = function (element, floats, ints, index, texture) {
        const { roundPixels } = element;
        const fx = element.renderable?._fx;
        // Other meshes have any number of vertices, so the value travels in `roundPixels`, which
        // the library writes to each of them.
        if (fx) element.roundPixels = roundPixels | (fx << 1);
        packAttributes.call(this, element, floats, ints, index, texture);
        // Restored, or the effect would remain in the element after the node's own value is back
        // to 0.
        element.roundPixels = roundPixels;
    };
}
