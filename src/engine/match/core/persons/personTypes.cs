namespace ME;

public enum personTypes { NONE, PLAYER, REFEREE, LINESMAN, PHYSIO, MEDIC, MANAGER }
