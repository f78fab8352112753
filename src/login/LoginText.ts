import { texts } from "../core/texts";

/** Texts of the title screen and the accounts. */
export const LoginText = texts({
    USER_AGREEMENT: 1,
    PRIVACY_POLICY: 2,
    I_AGREE: 3,
    AGREE_FIRST: 4,
    PASSWORD_IS_NAME: 5,
    WELCOME: 6,
    NAME_SHORT: 7,
    PASSWORD_SHORT: 8,
    PASSWORDS_DIFFER: 9,
    NAME_FORM: 10,
    PASSWORD_FORM: 11,
    REGISTERED: 12,
    REAL_NAME_EMPTY: 30,
    IDENTITY_LENGTH: 31,
    SERVER: 148,
    SERVER_OPENS: 792,
    ASK_FORGET_ACCOUNT: 921,
    IDENTITY_PROVED: 922,
    RENEWED: 928,
});
