namespace ME;

public class cInterceptors
{
    public float bestRatio;
    public int bestRatioIndex;
    public List<cInterceptor> interceptors = [];
}
