package vn.velmora.app;

import android.graphics.Bitmap;
import android.os.Message;
import android.view.View;
import android.webkit.CookieManager;
import android.webkit.PermissionRequest;
import android.webkit.WebChromeClient;
import android.webkit.WebResourceRequest;
import android.webkit.WebStorage;
import android.webkit.WebView;

import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.WritableMap;
import com.facebook.react.uimanager.ThemedReactContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewClient;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewManagerImpl;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import com.reactnativecommunity.webview.RNCWebViewWrapper;

import java.util.Collections;
import java.util.List;

/**
 * Web views in which our own web app alone may use the camera and the microphone, and that forget all
 * pages at a sign-out. The package's own would let any page film without a question, once the app itself
 * may, and drop no more than the cache.
 */
public class OwnPagesPackage extends RNCWebViewPackage {
    private static final String OWN_ORIGIN = "@ORIGIN@";

    @Override
    public List<ViewManager> createViewManagers(ReactApplicationContext context) {
        return Collections.singletonList(new Manager());
    }

    private static class Manager extends RNCWebViewManager {
        @Override
        protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
            return new RNCWebViewManagerImpl(true).createViewInstance(context, new Page(context));
        }

        @Override
        protected void addEventEmitters(ThemedReactContext context, RNCWebViewWrapper view) {
            view.getWebView().setWebViewClient(new Loads());
        }
    }

    /**
     * Tells, as iPhones do, when only a frame in the page leads on to an app: it may be an advertisement's.
     * The system asks about frames' other addresses, too, but never about web pages in them.
     */
    private static class Loads extends RNCWebViewClient {
        private boolean isFrame = false;

        @Override
        public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
            isFrame = !request.isForMainFrame();
            boolean isHeld = super.shouldOverrideUrlLoading(view, request);
            isFrame = false;
            return isHeld;
        }

        @Override
        protected WritableMap createWebViewEvent(WebView view, String url) {
            WritableMap event = super.createWebViewEvent(view, url);
            if (isFrame) event.putBoolean("isTopFrame", false);
            return event;
        }
    }

    private static class Page extends RNCWebView {
        Page(ThemedReactContext context) {
            super(context);
        }

        /** With all that pages have stored: a token may be in it. On iPhones this call does nothing. */
        @Override
        public void clearCache(boolean includeDiskFiles) {
            super.clearCache(includeDiskFiles);
            if (!includeDiskFiles) return;
            WebStorage.getInstance().deleteAllData();
            CookieManager.getInstance().removeAllCookies(null);
        }

        @Override
        public void setWebChromeClient(WebChromeClient client) {
            boolean isTheirs = client instanceof RNCWebChromeClient;
            super.setWebChromeClient(isTheirs ? new Client(this, (RNCWebChromeClient) client) : client);
        }
    }

    /** Leaves to the package's client what that one does differently from one view to the next. */
    private static class Client extends RNCWebChromeClient {
        private final RNCWebChromeClient theirs;

        Client(RNCWebView view, RNCWebChromeClient theirs) {
            super(view);
            this.theirs = theirs;
        }

        @Override
        public void onPermissionRequest(PermissionRequest request) {
            String origin = request.getOrigin().toString().replaceAll("/$", "");
            if (origin.equals(OWN_ORIGIN)) super.onPermissionRequest(request);
            else request.deny();
        }

        @Override
        public boolean onCreateWindow(WebView view, boolean isDialog, boolean isTapped, Message result) {
            return theirs.onCreateWindow(view, isDialog, isTapped, result);
        }

        @Override
        public Bitmap getDefaultVideoPoster() {
            return theirs.getDefaultVideoPoster();
        }

        @Override
        public void onShowCustomView(View view, CustomViewCallback callback) {
            theirs.onShowCustomView(view, callback);
        }

        @Override
        public void onHideCustomView() {
            theirs.onHideCustomView();
        }
    }
}
