import { Random } from "../../engine/Random";
import { snum } from "../snum";

/** Lists, and the lists in table cells. */
export class ArrayUtils {
    static stringToNumArr(text: string, separator = "&"): number[] {
        return text.split(separator).map(Number);
    }

    static stringToSnumArr(text: string, separator = "&"): snum[] {
        return ArrayUtils.numToSnumArr(ArrayUtils.stringToNumArr(text, separator));
    }

    static numToSnumArr(list: readonly number[]): snum[] {
        return list.map(value => new snum(value));
    }

    static snumToNumArr(list: readonly snum[]): number[] {
        return list.map(cell => cell.v);
    }

    /** Adds the item unless it is null, 0 or already in the list. */
    static addItem<T>(item: T, list: T[]): void {
        if (item && !list.includes(item)) list.push(item);
    }

    static isExist<T>(item: T, list: readonly T[]): boolean {
        return list.includes(item);
    }

    static remove<T>(item: T, list: T[]): void {
        const index = item ? list.indexOf(item) : -1;
        if (index >= 0) list.splice(index, 1);
    }

    /** A random entry; `take` removes it from the list. Undefined for an empty list. */
    static randomOne<T>(list: T[], take = false): T {
        const index = Math.trunc(Random.next() * list.length);
        return take ? list.splice(index, 1)[0] : list[index];
    }

    static randomSort<T>(list: readonly T[]): T[] {
        const rest = [...list];
        return list.map(() => ArrayUtils.randomOne(rest, true));
    }

    /** The entry at the index, or the last one past the end, as in prices that stop rising. */
    static loadValue<T>(index: number, list: readonly T[]): T {
        return list[Math.min(index, list.length - 1)];
    }

    static createNumArr(length: number): number[] {
        return Array.from({ length }, (_, i) => i);
    }

    static switchParam<T>(a: number, b: number, list: T[]): void {
        [list[a], list[b]] = [list[b], list[a]];
    }
}
