import { Ink } from "../../engine/inks";
import { Above } from "../Above";
import { CoreText } from "../CoreText";

const NUMERALS = "一二三四五六七八九";

/** Coloured texts, numbers in words and times. */
export class TxtUtils {
    static setColor(text: string | number, colour: Ink = Ink.bad): string {
        return `<font color="${colour}">${text}</font>`;
    }

    /** Puts the values in the places of "###0", "###1", …, coloured when a colour is given. */
    static replace(text: string, colour: Ink | null, values: readonly (string | number)[]): string {
        return values.reduce<string>(
            (filled, value, i) => filled.replace(`###${i}`, () => (colour ? TxtUtils.setColor(value, colour) : String(value))),
            text,
        );
    }

    /** 21 is 二十一; beyond 99 the digits stay. */
    static convertChinaNum(value: number): string {
        if (value <= 0 || value >= 100) return String(value);
        const units = NUMERALS.charAt((value % 10) - 1);
        return value < 10 ? units : `${NUMERALS.charAt(Math.trunc(value / 10) - 1)}十${units}`;
    }

    static convertWAN(value: number): string {
        return value < 100_000 ? String(value) : Math.trunc(value / 10_000) + Above.text(CoreText.TEN_THOUSAND);
    }

    /** 01:01:01 */
    static convertTime(seconds: number): string {
        const { addTimeZero } = TxtUtils;
        const whole = Math.trunc(seconds);
        return [Math.trunc(whole / 3600), Math.trunc(whole / 60) % 60, whole % 60].map(addTimeZero).join(":");
    }

    /** 01:01, or with the names of the units. */
    static convertTimeMS(seconds: number, units = false): string {
        const minutes = TxtUtils.addTimeZero(Math.trunc(seconds / 60));
        const rest = TxtUtils.addTimeZero(Math.trunc(seconds % 60));
        return units ? minutes + Above.text(CoreText.AND_MINUTES) + rest + Above.text(CoreText.SECONDS) : `${minutes}:${rest}`;
    }

    /** The largest unit that is not 0, and the next smaller one. */
    static convertTimeDHMS(seconds: number): string {
        const { addTimeZero } = TxtUtils;
        const [days, hours, minutes, rest] = parts(seconds);
        if (days) return days + Above.text(CoreText.DAYS) + addTimeZero(hours) + Above.text(CoreText.AND_HOURS);
        if (hours) return addTimeZero(hours) + Above.text(CoreText.AND_HOURS) + addTimeZero(minutes) + Above.text(CoreText.AND_MINUTES);
        if (minutes) return addTimeZero(minutes) + Above.text(CoreText.AND_MINUTES) + addTimeZero(rest) + Above.text(CoreText.SECONDS);
        return addTimeZero(rest) + Above.text(CoreText.SECONDS);
    }

    /** The largest unit alone. */
    static convertTimeOne(seconds: number): string {
        const [days, hours, minutes, rest] = parts(seconds);
        if (days) return days + Above.text(CoreText.DAYS);
        if (hours) return hours + Above.text(CoreText.HOURS);
        return minutes ? minutes + Above.text(CoreText.MINUTES) : rest + Above.text(CoreText.SECONDS);
    }

    static addTimeZero(value: number): string {
        return value < 10 ? `0${value}` : String(value);
    }
}

/** Days, hours, minutes and seconds. Rounding may lose a second; all countdowns share that, so they agree. */
function parts(seconds: number): [number, number, number, number] {
    const fraction = seconds / 86_400;
    const days = Math.trunc(fraction);
    const hourly = 24 * (fraction - days);
    const hours = Math.trunc(hourly);
    const minutely = 60 * (hourly - hours);
    const minutes = Math.trunc(minutely);
    return [days, hours, minutes, Math.trunc(60 * (minutely - minutes))];
}
