namespace ME;

public enum tackleTypes { NONE, FIFTY_FIFTY, SLIDE, HEADER, SHORT_SLIDE, CHOP, BARGE, CUT_OFF }
