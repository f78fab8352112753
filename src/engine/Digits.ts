/*
 * Lays out a string as a row of sprites, one for each character, whose textures come from a bitmap
 * font shared through a map. Setting the text places the glyphs in the font's own units, and the
 * scaled `line` container turns these into the wanted size. The measured length then drives
 * alignment and natural width.
 */
import { Container, DynamicBitmapFont, Sprite, type TextStyle } from "pixi.js";
import { Box } from "./Box";
import type { Align } from "./Label";
import { settle } from "./Place";
import { type TextLook, textStyle } from "./TextLook";

/**
 * Keyed by the style object itself, so two texts share a font only when `textStyle` gives both the
 * same object.
 */
const fonts = new Map<TextStyle, DynamicBitmapFont>();

/**
 * The digits are drawn in advance, as each later glyph uploads the whole texture again. A texture has room for about twenty glyphs.
 */
function newFont(style: TextStyle): DynamicBitmapFont {
    const font = new DynamicBitmapFont({ style, overrideFill: false, skipKerning: true, resolution: 2, textureSize: 8 * style.fontSize });
    font.ensureCharacters("0123456789");
    fonts.set(style, font);
    return font;
}

/** Short text that changes often, such as damage and timers: a bitmap font, in which each glyph is drawn only once. */
export class Digits extends Box {
    private readonly font: DynamicBitmapFont;
    private readonly line = new Container();
    private _text = "";
    private length = 0;

    constructor(
        text = "",
        private readonly look: TextLook = {},
        private readonly align: Align = "left",
    ) {
        super();
        const style = textStyle(look, "left");
        this.font = fonts.get(style) ?? newFont(style);
        this.line.scale.set(style.fontSize / this.font.baseMeasurementFontSize);
        this.addChild(this.line);
        this.text = text;
    }

    get text(): string {
        return this._text;
    }
    set text(text: string) {
        if (text === this._text) return;
        this._text = text;
        // Must come before the lookup in `chars`, which has no entry yet for a character outside
        // the digits.
        this.font.ensureCharacters(text);
        const { children, scale } = this.line;
        let x = 0;
        let i = 0;
        for (const character of text) {
            const glyph = this.font.chars[character];
            const sprite = (children[i++] ?? this.line.addChild(new Sprite())) as Sprite;
            sprite.visible = !!glyph.texture;
            if (glyph.texture) sprite.texture = glyph.texture;
            sprite.position.set(x + glyph.xOffset, glyph.yOffset);
            // Spacing is divided by the scale because the whole line is scaled later: 2 at a scale
            // of 0.5 adds 4 here and shows as 2.
            x += glyph.xAdvance + (this.look.spacing ?? 0) / scale.x;
        }
        // Leftover sprites are hidden and kept for longer texts, such as the third one when "100"
        // becomes "99".
        for (; i < children.length; i++) children[i].visible = false;
        this.length = x * scale.x;
        this.resized();
    }

    protected override resized(): void {
        // Negative when the text is wider than the fixed width; centred text then sticks out on
        // both sides.
        const room = (this.fixedWidth ?? this.length) - this.length;
        this.line.x = this.align === "left" ? 0 : this.align === "center" ? room / 2 : room;
        settle(this);
    }

    protected override natural(axis: "x" | "y"): number {
        return axis === "x" ? this.length : (this.look.size ?? 16) * 1.4;
    }
}
