/*
 * Adds a glow around a picture. The shader measures how much opaque picture lies near each pixel
 * and adds light where the pixel itself is transparent; the class passes colour, reach and
 * strength as uniforms, whose names must match those in the shader.
 */
import { Color, defaultFilterVert, Filter, GlProgram, UniformGroup } from "pixi.js";

/**
 * Takes 36 samples, 12 on each of 3 rings; 0.5235988 is a twelfth of a full turn, and half a step
 * per ring staggers them. At strength 1, 18 opaque samples give full light and 9 give half. The
 * clamp keeps samples inside the input.
 */
const FRAGMENT = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uColor;
uniform vec2 uReach;
uniform float uStrength;

void main() {
    vec4 own = texture(uTexture, vTextureCoord);
    float light = 0.0;
    for (float ring = 1.0; ring <= 3.0; ring++)
        for (float turn = 0.0; turn < 12.0; turn++) {
            float angle = (turn + 0.5 * ring) * 0.5235988;
            vec2 at = vTextureCoord + vec2(cos(angle), sin(angle)) * uReach * (ring / 3.0) * uInputSize.zw;
            light += texture(uTexture, clamp(at, uInputClamp.xy, uInputClamp.zw)).a;
        }
    light = min(1.0, uStrength * light / 18.0) * (1.0 - own.a);
    finalColor = own + vec4(uColor * light, light);
}`;

/** A light of one colour around what is drawn. */
export class GlowFilter extends Filter {
    constructor(colour: number, blurX: number, blurY: number, strength: number) {
        const [red, green, blue] = new Color(colour).toArray();
        // The padding widens the drawn area by the larger reach, 8 for blurs of 5 and 8; without
        // it the glow would be cut off.
        super({
            glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: FRAGMENT, name: "glow" }),
            resources: {
                glow: new UniformGroup({
                    uColor: { value: new Float32Array([red, green, blue]), type: "vec3<f32>" },
                    uReach: { value: new Float32Array([blurX, blurY]), type: "vec2<f32>" },
                    uStrength: { value: strength, type: "f32" },
                }),
            },
            padding: Math.ceil(Math.max(blurX, blurY)),
        });
    }
}
