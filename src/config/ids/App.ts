import { ids, type RowID } from "../../core/ids";

/** The apps of the lord's phone. */
export const App = {
    GIFT_CODES: 1,
    SIGN: 2,
    SEVEN_DAYS: 3,
    MAIL: 100,
    DIAL: 101,
    GOODS: 102,
    SHEEP: 103,
    ENEMIES: 104,
} as const;

export type App = (typeof App)[keyof typeof App];

ids("phone", App);

/** Numbers that open something when they are called. */
export type PhoneNumber = RowID<"phone_dial">;

export const PhoneNumber = ids("phone_dial", { SHEEP: 6 });
