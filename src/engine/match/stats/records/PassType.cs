namespace ME;

public enum PassType { Normal, Headed, Lobbed, Long, Short, Through }
