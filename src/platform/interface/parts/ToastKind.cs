namespace Platform;

public enum ToastKind { Information, Good, Bad }
