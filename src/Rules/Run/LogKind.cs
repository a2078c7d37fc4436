namespace Korvane;

public enum LogKind { Error, Assert, Warning, Info, Exception }
